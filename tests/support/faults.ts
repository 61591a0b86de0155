import { onFault } from '@/framework/core/faults';

const faults: Error[] = [];

/** The messages of the faults reported so far. A test that expects one takes it; any that is left fails the test. */
export const takeFaults = () => faults.splice(0).map(({ message }) => message);

onFault((fault) => faults.push(fault));

const logError = console.error;
console.error = (...words) => words[0] === 'Fault:' || logError(...words);

afterEach(() => {
  const [fault] = faults.splice(0);
  if (fault) throw fault;
});
