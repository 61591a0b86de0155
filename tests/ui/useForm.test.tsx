/** @jest-environment jsdom */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { useForm } from '@/framework/screens/shared/useForm';
import { Button, Input } from '@/framework/ui/kit';
import { takeFaults } from '@/tests/support/faults';
import { renderScreen } from '@/tests/support/renderScreen';

/** A form whose container sends whatever it is given, and gets this response. */
const Careless = ({ email, apiError = {} }: { email: string; apiError?: object }) => {
  const [error, setError] = useState({});
  const submit = async () => setError({ apiError });
  const form = useForm({ initial: { email, gender: '' }, rules: { email: 'email' }, error, isDone: false, submit });
  return (
    <>
      <Input {...form.field('email')} />
      <Button text={{ tr: 'Gönder', en: 'Send' }} {...form.button} />
    </>
  );
};
const send = () => fireEvent.click(screen.getByRole('button'));

test('a form that was sent although its rules refuse it is a fault', async () => {
  renderScreen(<Careless email="ayşe" />);
  send();
  await waitFor(() => expect(takeFaults()).toEqual([expect.stringContaining('rules refuse')]));
});

test('each of the shop’s messages shows once: at its field, or at the button if the form has none', async () => {
  renderScreen(<Careless email="a@example.com" apiError={{ gender: ['Cinsiyet'], email: ['Adres'], status: 'invalid' }} />);
  send();
  await waitFor(() => expect(screen.getAllByRole('alert').map(({ textContent }) => textContent)).toEqual(['Adres', 'Cinsiyet']));
});
