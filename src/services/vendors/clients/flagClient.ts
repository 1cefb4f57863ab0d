import { createConsoleLogger, getClient, LogLevel, PollingMode } from '@configcat/sdk';
import { textSetting } from '@/services/envConfig';
import { secureStorage } from '@/services/secrets/secureStorage';

export const flagClient = getClient(textSetting('CONFIG_CAT_KEY'), PollingMode.AutoPoll, {
  baseUrl: textSetting('CONFIG_CAT_URL') || undefined,
  pollIntervalSeconds: 300,
  maxInitWaitTimeSeconds: 0,
  // It calls each flag that the service leaves to its default an error.
  logger: createConsoleLogger(LogLevel.Off),
  // The last answer counts until the service has given a new one, also after a restart.
  cache: { get: secureStorage.getItem, set: secureStorage.setItem },
});
