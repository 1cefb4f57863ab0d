import { useSelector } from 'react-redux';
import type { News2Score } from '@/domain/news2';
import { getNews2Scores } from '@/state/visit/news2Selectors';

const empty: News2Score = { values: {}, times: {} };

/** The latest score shows until the next reading begins a new one. */
export function useScores(): { latest: News2Score; earlier: readonly News2Score[] } {
  const scores = useSelector(getNews2Scores);
  return { latest: scores.at(-1) ?? empty, earlier: scores.slice(0, -1) };
}
