import { useSelector } from 'react-redux';
import { isNews2Finished, type News2Score } from '@/domain/news2';
import { getNews2Scores } from '@/state/visit/news2Selectors';
import { useClock } from '@/ui/timing/useClock';

const empty: News2Score = { values: {}, times: {} };

/** The score to which the next reading is added, which is a new one once the last is finished, and those before it. */
export function useScoreInHand(): { inHand: News2Score; earlier: readonly News2Score[] } {
  const scores = useSelector(getNews2Scores);
  const last = scores.at(-1);
  const isFinished = useClock((now) => !last || isNews2Finished(last, now));
  return !last || isFinished
    ? { inHand: empty, earlier: scores }
    : { inHand: last, earlier: scores.slice(0, -1) };
}
