import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLoadableSource } from '../pictureSource'
import type { VideoProps } from './types'

export type { VideoProps, VideoSource } from './types'

const styles = StyleSheet.create({ fill: { flex: 1 } })

export const Video = ({ name, source, loading, error }: VideoProps) => {
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading')
  // Neither videos nor pictures can send request headers. Assets have an address here, and no number.
  const loadable = useLoadableSource(source) as { uri: string } | undefined
  return (
    <View style={styles.fill}>
      {loadable && status !== 'failed' && (
        <video
          src={loadable.uri}
          aria-label={name}
          autoPlay
          controls
          playsInline
          // Where a browser doesn't start videos by itself, no more than this is loaded before the first press.
          onLoadedMetadata={() => setStatus('ready')}
          onError={() => setStatus('failed')}
          style={{
            position: 'absolute',
            width: '100%',
            height: '100%',
            visibility: status === 'ready' ? 'visible' : 'hidden',
          }}
        />
      )}
      {status !== 'ready' && (
        <View style={StyleSheet.absoluteFill}>{status === 'failed' ? error : loading}</View>
      )}
    </View>
  )
}
