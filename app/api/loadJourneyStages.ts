import { contentText, optionalText } from '@zelto/experiences/actions/contentText'
import { parseSingleAction } from '@zelto/experiences/actions/parseSingleAction'
import {
  type TreatmentJourneySeries,
  type TreatmentJourneyStage,
} from '@zelto/experiences/journey/TreatmentJourneyStage'
import { type DocumentNode, gql } from '@zelto/utils/graphql'
import {
  type JourneysContentData,
  type JourneySeries,
  type JourneySetData,
  type JourneyStage,
} from '@zelto/wire/contentActions'
import { graphqlClient } from './graphqlClient'

/** Gets the ids of the stages, in their order. "GetAllActions" is only the label of this query, and doesn't say what it loads. */
const JOURNEY_SET = gql`
  query GetAllActions($slug: String!) {
    journeySetsContent(slug: $slug) {
      id
      title
      description
      journeys {
        id
        title
        description
        timelineDescription
        iconImageUrl
      }
    }
  }
`

/** Gets the stages themselves, with their series and actions. The app doesn't use all of these fields: `tags`, for example. */
const JOURNEYS_CONTENT = gql`
  query GetJourneysContent($journeyContentIds: [String!]!) {
    journeysContent(journeyContentIds: $journeyContentIds) {
      id
      title
      slug
      isActive
      description
      timelineDescription
      iconImageUrl
      careProtocols {
        fhirReference
        name
        ref
      }
      tags {
        name
        ref
      }
      series {
        id
        title
        description
        typeOfIcon
        imageUrl
        slug
        isActive
        careProtocols {
          fhirReference
          name
          ref
        }
        tags {
          name
          ref
        }
        actions {
          id
          title
          slug
          whatDetails
          ctaLink
          ctaLabel
          contentType
          minutesToComplete
          actionType
          docType
          isActive
          actionTemplateId
          imageUrl
          enableRereview
          rereviewLabel
        }
      }
    }
  }
`

const parseSeries = (series: JourneySeries): TreatmentJourneySeries => ({
  backendId: series.id,
  seriesType: series.typeOfIcon ?? undefined,
  picture: series.imageUrl ?? undefined,
  slug: series.slug ?? undefined,
  title: contentText('seriesTitle', series.id, series.title),
  description: optionalText('description', series.id, series.description),
  actions: (series.actions ?? []).map(action =>
    parseSingleAction({ ...action, actionContentId: action.id }, series.id),
  ),
})

const parseStage = (stage: JourneyStage): TreatmentJourneyStage => ({
  id: stage.id,
  slug: stage.slug ?? '',
  title: contentText('stageTitle', stage.id, stage.title),
  picture: stage.iconImageUrl ?? undefined,
  timeToComplete: optionalText('timeDescription', stage.id, stage.timelineDescription),
  description: contentText('description', stage.id, stage.description),
  series: (stage.series ?? []).map(parseSeries),
})

/** Runs a query. `name` is for the error, which says which of the two has failed. */
const runQuery = async <Data>(name: string, query: DocumentNode, variables: Record<string, unknown>) => {
  const { data, error } = await graphqlClient.query<Data>({
    query,
    variables,
    errorPolicy: 'all',
    // Cached texts may be in the language that the person has read before.
    fetchPolicy: 'network-only',
  })
  if (!error) return data
  throw new Error(`${name} query errored`, { cause: error })
}

/**
 * Loads the stages of the treatment journey with this slug, in their order. How far the person has come isn't part of them.
 * Rejects if a stage is missing: the person would take the others for the whole journey.
 */
export const loadJourneyStages = async (slug: string): Promise<TreatmentJourneyStage[]> => {
  const sets = await runQuery<JourneySetData>('Journey', JOURNEY_SET, { slug })
  const stageIds = (sets?.journeySetsContent?.[0]?.journeys ?? []).map(({ id }) => id)
  if (!stageIds.length) throw new Error('No stage ids returned by journey query')

  const content = await runQuery<JourneysContentData>('Stage', JOURNEYS_CONTENT, {
    journeyContentIds: stageIds,
  })
  const stages = content?.journeysContent ?? []
  if (stages.length !== stageIds.length) throw new Error("Stage query didn't return all desired stages")
  return [...stages].sort((a, b) => stageIds.indexOf(a.id) - stageIds.indexOf(b.id)).map(parseStage)
}
