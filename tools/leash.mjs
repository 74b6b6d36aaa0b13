// Ends a process when the one that started it is gone: of npm's shell, a signal reaches nobody below it.
const { ppid } = process;
setInterval(() => process.ppid === ppid || process.exit(1), 500).unref();
