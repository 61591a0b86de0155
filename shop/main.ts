/*
 * Starts the shop and prints its address; a failed start sets exit code 1.
 */
import { startShop } from './server';

startShop(Number(process.env.PORT ?? 8080), { host: process.env.HOST }).then(
  ({ url }) => console.log(`Shop and app: ${url}phone`),
  (error: Error) => {
    console.error(`The shop could not start: ${error.message}`);
    process.exitCode = 1;
  },
);
