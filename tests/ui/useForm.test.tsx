/** @jest-environment jsdom */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { useForm } from '@/framework/screens/shared/useForm';
import { Button, Input } from '@/framework/ui/kit';
import { renderScreen } from '@/tests/support/renderScreen';

const Refused = ({ apiError }: { apiError: object }) => {
  const [error, setError] = useState({});
  const submit = async () => setError({ apiError });
  const form = useForm({ initial: { email: '', gender: '' }, error, isDone: false, submit });
  return (
    <>
      <Input {...form.field('email')} />
      <Button text={{ tr: 'Gönder', en: 'Send' }} {...form.button} />
    </>
  );
};

test('each of the shop’s messages shows once: at its field, or at the button if the form has none', async () => {
  renderScreen(<Refused apiError={{ gender: ['Cinsiyet'], email: ['Adres'], status: 'invalid' }} />);
  fireEvent.click(screen.getByRole('button'));
  await waitFor(() => expect(screen.getAllByRole('alert').map(({ textContent }) => textContent)).toEqual(['Adres', 'Cinsiyet']));
});
