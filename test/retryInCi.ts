// These tests talk to a real server in real time: on a crowded build machine an answer can come too late.
if (process.env.CI) jest.retryTimes(2, { logErrorsBeforeRetry: true });
