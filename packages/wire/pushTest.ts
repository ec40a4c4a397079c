/** POST /v1/push_notification/push_notifications of the push service sends a notification to a person's devices. */
export interface PushTestRequest {
  message: {
    badge: number
    title: string
    body: string
    /** `path` is what the notification opens, `time` when it was sent, as ISO text. */
    data: { path: string; time: string }
  }
  notify_service_id?: string
  notify_app_name: string
  platform: 'APNS' | 'FCM'
  user_id: number | null
}
