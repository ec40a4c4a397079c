// The bodies of the readings. Each `date` is the local time with its offset ("2024-05-01T08:30:00-07:00").

/** POST /api/v1/weight, in pounds */
export interface WeightRequest {
  weight: string
  date: string
}

/** GET /api/v1/weight */
export interface LatestWeightAnswer {
  /** Null before the first one. */
  latest_weight: number | null
}

/** POST /api/v2/glucose, in mg/dl */
export interface GlucoseRequest {
  glucose: string
  measurement_time: 'FASTING' | 'BEFORE_MEAL' | 'AFTER_MEAL'
  date: string
}

/** POST /api/v2/ketones, in mmol/L. The last three fields are there if the patient answered the question in the form. */
export interface KetonesRequest {
  ketones: string
  date: string
  title?: string
  theme?: string
  /** The chosen options under the question's title. */
  answers?: Record<string, string[]>
}

/** POST /api/v1/blood-pressure */
export interface BloodPressureRequest {
  blood_pressure_top: string
  blood_pressure_bottom: string
  date: string
}

/** POST /api/v1/daily_log */
export interface DailyLogRequest {
  /** "1" for each symptom; `mood`, `cravings`, `hunger` and `energy` go from "1" to "4". */
  symptoms: Record<string, string>
  other_symptoms?: string
  wouldLikeCoachFollowup: boolean
  wouldLikeTroubleshooting: boolean
  date: string
}

export interface ReflectionQuestion {
  question: string
  answer_options: { title?: string; label: string; mapper_key?: string }[]
}

/** Something to tell or ask the patient after a reading. `key` says how it is shown. */
export type BiomarkerFeedbackItem = { key: string; title?: string } & (
  | { type: 'achievement' | 'static_response'; content: string }
  | {
      type: 'reflection'
      /** Only the first question is asked. */
      content: ReflectionQuestion[]
      /** Both go back unchanged with the patient's answer. */
      biomarker?: unknown
      biomarker_context?: unknown
    }
)

/** What follows a reading, in one language. */
export interface BiomarkerSubmitResponse {
  feedback?: BiomarkerFeedbackItem[]
  /** Texts under their titles. */
  messages?: Record<string, string>
  /** A place to go on to: a screen id, a path or an address. */
  primaryCta?: { topicKey: string; forwardedUri: string }
  achievement?: { icon: string; title: string; description: string }
}

/** The same for every language, or under the languages' names. */
export type Translated<Answer> = Answer | { en_us: Answer; es_us: Answer }

/** The answer to each of the readings. */
export type ReadingAnswer = Translated<BiomarkerSubmitResponse>

/** GET /api/v2/ketones: a question for the form, about what may have changed the patient's ketones. */
export type KetoneQuestionAnswer = Translated<Pick<BiomarkerSubmitResponse, 'feedback'>>

/** POST /api/v1/reflection: the patient's answer to a reflection that followed a reading. */
export interface ReflectionRequest {
  /** One blank. */
  title: string
  /** The reflection's `key`. */
  theme: string
  biomarker?: unknown
  biomarker_context?: unknown
  /** The label of the chosen option, in lower case, under the question. */
  answers: Record<string, string>
}

/** What the programme says to the patient's answer. Only the first entry is shown. */
export type ReflectionAnswer = Translated<{ feedback: { key: string; title?: string; content: string }[] }>
