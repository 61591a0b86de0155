import { render, screen } from '@testing-library/react-native/pure';
import { TextInput } from 'react-native';
import { HiddenWhile } from '@/framework/screens/account/shared/HiddenWhile';

test('a form that is no longer hidden keeps its native view', () => {
  const form = (pending: boolean) => (
    <HiddenWhile pending={pending}>
      <TextInput />
    </HiddenWhile>
  );
  render(form(true));
  screen.rerender(form(false));
  expect(screen.root.props.collapsable).toBe(false);
});
