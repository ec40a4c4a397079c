/** The part of the GraphQL schema about the treatment journey and its actions. */
export const CONTENT_ACTIONS_SCHEMA = `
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
`
