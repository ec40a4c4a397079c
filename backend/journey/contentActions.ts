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
import { findInsight, insightsOf } from '../summaries/insights'
import {
  assignAction,
  assignedSeriesOf,
  assignSeries,
  completeAction,
  journeyOf,
  singleActionsOf,
} from './assignedActions'
import { CONTENT_ACTIONS_SCHEMA } from './contentActionsSchema'
import { toJourneyStage } from './toJourneyStage'

/** The treatment journey with its actions, and the actions that a person has at present. */
export const contentActions: Feature = {
  schema: CONTENT_ACTIONS_SCHEMA,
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
      // For an applicant, this assigns the actions that are due by now. Nothing does so in the background.
      advanceEnrollment(person, context.pace)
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
      // Only applicants need this field. Patients have their time zone in the profile.
      if (userTimezone) person.timezone = userTimezone
      // For an insight, this call only contains what the person thinks of it. Nothing is stored.
      if (findInsight(person, patientActionId)) return { hasNewHabitualAction: false, patientActionId }
      const completed = completeAction(person, patientActionId)
      if (!completed) throw new Error('There is no such action.')
      if (completed.bringsHabit) addHabit(person)
      return {
        hasNewHabitualAction: completed.bringsHabit,
        // The app expects the id of the next action of the series here, not that of the completed one.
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
