export interface VideoAnswer {
  is_last_video_of_phase: boolean
  /** Whether the video can't be watched yet. */
  locked: boolean
  phase_content_sequence_id: number
  poster_url: string
  title: string
  video_url: string
}

/** GET /api/v1/program_content/video/all */
export interface AllVideosAnswer {
  all_videos?: VideoAnswer[]
}

/** GET /api/v1/program_content/video */
export interface CurrentVideoAnswer {
  latest_available_video?: VideoAnswer | null
  video_blocked_by_tasks?: boolean
}

/** POST /api/v1/program_content/video reports that the patient has watched it. */
export interface WatchedVideoRequest {
  phase_content_sequence_id: number
}
