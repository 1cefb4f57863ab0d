import { AccessibilityInfo } from 'react-native';

/** How long a message shows that goes by itself. On Android those who need longer can say so for all apps. */
export const readingTime = (usualInMs: number) => AccessibilityInfo.getRecommendedTimeoutMillis(usualInMs);
