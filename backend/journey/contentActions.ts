import type {
  AllActionsData,
  AssignActionData,
  AssignSeriesData,
  JourneysContentData,
  JourneySetData,
  MarkActionData,
} from '@zelto/wire/contentActions'
import type { InsightsActionsData } from '@zelto/wire/insights'
import { advanceEnrollment } from '../enrollment/enrollmentTeam'
import { addHabit } from '../habits/patientActions'
import type { Feature } from '../server/Feature'
import { samplePicture } from '../server/pictures'
import { findInsight, insightsOf } from '../summaries/insights'
import {
  assignAction,
  assignedSeriesOf,
  assignSeries,
  completeAction,
  journeyOf,
  singleActionsOf,
} from './assignedActions'
import type { StageContent } from './content'

/** Converts a stage to the form of the API. `site` is the address of this website. */
const toJourneyStage = (
  site: string,
  { slug, title, description, timeline, series: courses }: StageContent,
) => ({
  id: slug,
  slug,
  title,
  description,
  timelineDescription: timeline,
  isActive: true,
  iconImageUrl: `https://content.example.com/stages/${slug}.svg`,
  series: courses.map(({ id, icon, picture, actions, ...course }) => ({
    ...course,
    id,
    slug: id,
    isActive: true,
    typeOfIcon: icon,
    imageUrl: picture && site + samplePicture(picture),
    actions: actions.map(({ minutes, what, link, label, canReview, reviewLabel, ...action }) => ({
      ...action,
      slug: action.id,
      isActive: true,
      minutesToComplete: minutes,
      whatDetails: what,
      ctaLink: link,
      ctaLabel: label,
      enableRereview: canReview,
      rereviewLabel: reviewLabel,
    })),
  })),
})

/** The treatment journey with its actions, and the actions that a person has at present. */
export const contentActions: Feature = {
  schema: `
    extend type Query {
      seriesList(zeltoId: String!, isActive: Boolean, careProtocols: [String!]): [AssignedSeries!]
      actions(
        zeltoId: String!
        filterHasSeries: Boolean
        isActive: Boolean
        careProtocols: [String!]
        location: String
        slug: String
        actionContentId: String
      ): Actions
      journeySetsContent(slug: String!): [JourneySet!]
      journeysContent(journeyContentIds: [String!]!): [JourneyStage!]
    }
    extend type Mutation {
      markAction(
        zeltoId: String!
        entityType: String!
        entityValue: String!
        patientActionId: String!
        userTimezone: String!
        completedOnUtc: String!
      ): MarkedAction
      assignAction(zeltoId: String!, actionContentId: String!): PatientActionId
      assignSeries(zeltoId: String!, seriesContentIds: [String]!): SeriesAssignments
    }

    type AssignedSeries {
      patientSeriesId: String!
      seriesContentId: String!
      title: String
      oneTimeActions: [OneTimeAction!]!
    }
    type Actions {
      oneTimeActions: [OneTimeAction!]
    }
    type OneTimeAction {
      patientActionId: String
      actionContentId: String!
      type: String
      contentType: String
      title: String
      slug: String
      minutesToComplete: Int
      whatDetails: String
      whenDetails: String
      ctaLink: String
      ctaLabel: String
      calloutText: String
      disableManualCompletion: Boolean
      createdOnUtc: String
      updatedOnUtc: String
      endDateUtc: String
    }
    type MarkedAction {
      hasNewHabitualAction: Boolean
      patientActionId: String
    }

    type PatientActionId {
      patientActionId: String
    }
    type SeriesAssignments {
      series: [SeriesAssignment!]
    }
    type SeriesAssignment {
      zeltoId: String
      statusCode: Int
      statusReason: String
      seriesContentId: String
    }

    type JourneySet {
      id: ID!
      title: String
      description: String
      journeys: [JourneyStage!]
    }
    type JourneyStage {
      id: ID!
      slug: String
      title: String
      description: String
      timelineDescription: String
      iconImageUrl: String
      isActive: Boolean
      careProtocols: [CareProtocol!]
      tags: [Tag!]
      series: [JourneySeries!]
    }
    type JourneySeries {
      id: ID!
      slug: String
      title: String
      description: String
      typeOfIcon: String
      imageUrl: String
      isActive: Boolean
      careProtocols: [CareProtocol!]
      tags: [Tag!]
      actions: [JourneyAction!]
    }
    type JourneyAction {
      id: ID!
      slug: String
      title: String
      whatDetails: String
      ctaLink: String
      ctaLabel: String
      contentType: String
      minutesToComplete: Int
      actionType: String
      docType: String
      isActive: Boolean
      actionTemplateId: String
      imageUrl: String
      enableRereview: Boolean
      rereviewLabel: String
    }
    type CareProtocol {
      fhirReference: String
      name: String
      ref: String
    }
    type Tag {
      name: String
      ref: String
    }
  `,
  createResolvers: ({ person, site, context }) => ({
    seriesList: (): AllActionsData['seriesList'] => assignedSeriesOf(person),
    actions: ({
      location,
      slug,
      actionContentId,
    }: {
      location?: string
      slug?: string
      actionContentId?: string
    }): AllActionsData['actions'] & InsightsActionsData['actions'] => {
      // For an applicant, the enrollment team may have assigned new actions meanwhile.
      if (!person.profile) advanceEnrollment(person, context.pace)
      return {
        oneTimeActions: singleActionsOf(person).filter(
          action =>
            (!slug || action.slug === slug) &&
            (!actionContentId || action.actionContentId === actionContentId),
        ),
        insightsActions: insightsOf(person, location),
      }
    },
    journeySetsContent: ({ slug }: { slug: string }): JourneySetData['journeySetsContent'] =>
      slug === 'default-journey-set'
        ? [{ id: slug, journeys: journeyOf(person).map(stage => toJourneyStage(site, stage)) }]
        : [],
    journeysContent: ({
      journeyContentIds,
    }: {
      journeyContentIds: string[]
    }): JourneysContentData['journeysContent'] =>
      journeyOf(person)
        .filter(({ slug }) => journeyContentIds.includes(slug))
        .map(stage => toJourneyStage(site, stage)),

    markAction: ({
      patientActionId,
      userTimezone,
    }: {
      patientActionId: string
      userTimezone: string
    }): MarkActionData['markAction'] => {
      if (!person.profile && userTimezone) person.timezone = userTimezone
      // For an insight, this call only contains what the person thinks of it. Nothing is stored.
      if (findInsight(person, patientActionId)) return { hasNewHabitualAction: false, patientActionId }
      const completed = completeAction(person, patientActionId)
      if (!completed) throw new Error('There is no such action.')
      if (completed.bringsHabit) addHabit(person)
      return {
        hasNewHabitualAction: completed.bringsHabit,
        patientActionId: completed.nextId ?? null,
      }
    },
    assignAction: ({ actionContentId }: { actionContentId: string }): AssignActionData['assignAction'] =>
      assignAction(person, actionContentId),
    assignSeries: ({
      seriesContentIds,
    }: {
      seriesContentIds: string[]
    }): AssignSeriesData['assignSeries'] => ({
      series: seriesContentIds.map(seriesContentId => {
        const isAssigned = assignSeries(person, seriesContentId)
        return {
          zeltoId: person.zeltoId,
          statusCode: isAssigned ? 200 : 404,
          statusReason: isAssigned ? null : 'There is no such series.',
          seriesContentId,
        }
      }),
    }),
  }),
}
