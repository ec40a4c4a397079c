import { type GuidanceGroup, type NextScreen } from './groupGuidance'

interface Props {
  group: GuidanceGroup
  /** The person's answer to the question of the group's first page. Undefined until then, and if it asks nothing. */
  answer: boolean | undefined
  nextScreen: NextScreen
}

/** The guidance for a group of readings: its first page, or the page that follows the person's answer. */
export const GuidancePage = ({ group, answer, nextScreen }: Props) => {
  const { Page, yes: PageAfterYes, no: PageAfterNo, values } = group
  const PageAfterAnswer = answer ? PageAfterYes : PageAfterNo
  if (answer !== undefined && PageAfterAnswer) return <PageAfterAnswer nextScreen={nextScreen} />
  return <Page {...{ values, nextScreen }} />
}
