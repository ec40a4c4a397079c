/** Vector drawings, the same on phones and in the browser. */
export * from 'react-native-svg'
