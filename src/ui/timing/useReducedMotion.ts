import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** What the system said last: whatever is drawn from then on stands still from its first moment. */
let known: boolean | undefined;

/** Whether the system asks for less motion; undefined until it has answered for the first time. */
export function useReducedMotion(): boolean | undefined {
  const [reduced, setReduced] = useState(known);
  useEffect(() => {
    const tell = (answer: boolean) => {
      known = answer;
      setReduced(answer);
    };
    AccessibilityInfo.isReduceMotionEnabled().then(tell, () => tell(false));
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', tell);
    return () => subscription.remove();
  }, []);
  return reduced;
}
