import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { whenOnShow } from '../appState'
import { platformName } from '../name'
import type { VideoProps } from './types'

export type { VideoProps, VideoSource } from './types'

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { opacity: 0 } })

/** The system's player opens out of a view that has to be on the screen by then. */
const FULL_SCREEN_DELAY_MS = 300

export const Video = ({ name, source, onClose, loading, error }: VideoProps) => {
  const view = useRef<VideoView>(null)
  const isFullScreen = useRef(false)
  const player = useVideoPlayer(source)
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading')

  useEffect(() => {
    const follow = (next: VideoPlayerStatus) => {
      if (next === 'error') setStatus('failed')
      // Later it may load once more, in the middle of the video.
      if (next === 'readyToPlay') setStatus('ready')
    }
    follow(player.status)
    const subscription = player.addListener('statusChange', event => follow(event.status))
    return () => subscription.remove()
  }, [player])

  useEffect(() => {
    // Nobody could read the error behind the system's player.
    if (status === 'failed' && isFullScreen.current) void view.current?.exitFullscreen()
    if (status !== 'ready') return
    // Otherwise Android plays in a locked phone what has loaded since.
    if (platformName !== 'ios') return whenOnShow(() => player.play())
    const timer = setTimeout(() => {
      player.play()
      void view.current?.enterFullscreen()
    }, FULL_SCREEN_DELAY_MS)
    return () => clearTimeout(timer)
  }, [status, player])

  return (
    <View style={styles.fill}>
      <VideoView
        ref={view}
        player={player}
        accessibilityLabel={name}
        contentFit="contain"
        onFullscreenEnter={() => {
          isFullScreen.current = true
        }}
        onFullscreenExit={() => {
          isFullScreen.current = false
          if (platformName === 'ios' && status !== 'failed') onClose()
        }}
        style={[styles.fill, status !== 'ready' && styles.hidden]}
      />
      {status !== 'ready' && (
        <View style={StyleSheet.absoluteFill}>{status === 'failed' ? error : loading}</View>
      )}
    </View>
  )
}
