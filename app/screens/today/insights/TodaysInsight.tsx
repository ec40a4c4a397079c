import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { type SectionProps } from '../useSectionLoad'
import { InsightsContainer } from './InsightsContainer'

/** Each day has its own, also while the page stays open. */
export const TodaysInsight = (props: Omit<SectionProps, 'page'>) => (
  <InsightsContainer key={useToday()} {...props} />
)
