// A worker that ends by itself first takes down its large heap. Jest waits half a second, and then speaks of leaking tests.
const worker = process.getBuiltinModule('node:process');
if (worker.send && !worker.listenerCount('beforeExit')) worker.once('beforeExit', () => worker.kill(worker.pid, 'SIGKILL'));
