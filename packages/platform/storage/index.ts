/*
 * On phones, AsyncStorage itself serves as the key-value storage, without a wrapper.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValueStorage } from './types'

export const storage: KeyValueStorage = AsyncStorage
