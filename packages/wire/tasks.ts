export interface TaskAnswer {
  id: number
  category: string
  header: string
  title: string
  /** "video", another kind of goal task, or the reading that is asked for, such as "weight_measurement". */
  type: string
  icon: string
  primary_cta_label: string
  /** A screen id, a path or an address. */
  primary_cta_url: string
  /** Completes the task; without a label there is no second button. */
  secondary_cta_label: string
  secondary_cta_url: string
  video_id?: number | null
  video_poster_url?: string | null
  video_source_url?: string | null
  task_completion?: {
    completed: number
    expected: number
    duration: 'day' | 'two days' | 'week' | 'month' | 'no_duration'
  }
}

/** GET /api/v2/tasks. POST /api/v1/phase_content/:id, without a body, completes one. */
export interface TasksAnswer {
  tasks: TaskAnswer[]
}
