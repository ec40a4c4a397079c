import { gql, type GraphQLClient } from '@zelto/utils/graphql'
import { type AllActionsData, type AssignedSeries } from '@zelto/wire/contentActions'
import { contentText } from './contentText'
import { parseSingleAction } from './parseSingleAction'
import { type ActionListEntry, type ActionSeries } from './SingleAction'

const GET_ALL_ACTIONS = gql`
  query GetAllActions($zeltoId: String!, $careProtocols: [String!]) {
    seriesList(zeltoId: $zeltoId, isActive: true, careProtocols: $careProtocols) {
      patientSeriesId
      seriesContentId
      title
      oneTimeActions {
        patientActionId
        title
        minutesToComplete
        whatDetails
        whenDetails
        ctaLink
        ctaLabel
        createdOnUtc
        updatedOnUtc
        endDateUtc
        contentType
        type
        actionContentId
        calloutText
        disableManualCompletion
      }
    }
    actions(zeltoId: $zeltoId, filterHasSeries: true, isActive: true, careProtocols: $careProtocols) {
      oneTimeActions {
        patientActionId
        title
        minutesToComplete
        whatDetails
        whenDetails
        ctaLink
        ctaLabel
        createdOnUtc
        updatedOnUtc
        contentType
        type
        actionContentId
        calloutText
        disableManualCompletion
        slug
      }
    }
  }
`

const parseSeries = ({
  patientSeriesId,
  seriesContentId,
  title,
  oneTimeActions,
}: AssignedSeries): ActionSeries => ({
  id: patientSeriesId,
  backendId: seriesContentId,
  title: contentText('seriesTitle', patientSeriesId, title),
  actions: (oneTimeActions ?? []).map(action => parseSingleAction(action, seriesContentId)),
})

/** Actions without a time of creation come last. */
const creationTime = ({ createdOnUtc }: { createdOnUtc?: string | null }) =>
  createdOnUtc ? Date.parse(createdOnUtc) : Number.MAX_SAFE_INTEGER

/**
 * Loads everything that the care team has assigned to the patient: the series, of which the newest comes first, and then the
 * single actions, of which the oldest comes first. `careProtocols` limits them to those of these protocols.
 */
export const getAllActions = async (
  zeltoId: string,
  client: GraphQLClient,
  careProtocols?: string[],
): Promise<ActionListEntry[]> => {
  // Empties the whole cache, so that this query asks the back end, and the host's later ones do, too. `client.resetStore`
  // would also make the queries fail that are under way. The promise isn't awaited: the cache is empty as soon as `reset`
  // returns, and waiting would only delay the query.
  void client.cache.reset()
  const { data, error } = await client.query<AllActionsData>({
    query: GET_ALL_ACTIONS,
    variables: { zeltoId, careProtocols },
    errorPolicy: 'all',
  })
  if (error) throw new Error('Error retrieving actions', { cause: error })

  // The back end sends the oldest series first.
  const series = [...(data?.seriesList ?? [])].reverse()
  const singleActions = [...(data?.actions?.oneTimeActions ?? [])].sort(
    (a, b) => creationTime(a) - creationTime(b),
  )
  return [
    ...series.map(each => ({ actionSeries: parseSeries(each) })),
    ...singleActions.map(action => ({ singleAction: parseSingleAction(action) })),
  ]
}
