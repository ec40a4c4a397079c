import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { type SectionProps } from '../useSectionLoad'
import { InsightsContainer } from './InsightsContainer'

/** The section of Today with an insight. At midnight, the new key mounts it again, so that it loads the insight of the new day. */
export const TodaysInsight = (props: Omit<SectionProps, 'page'>) => (
  <InsightsContainer key={useToday()} {...props} />
)
