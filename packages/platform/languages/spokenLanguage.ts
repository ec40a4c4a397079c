/** Which of the app's languages a person knows best, by the languages of the device. English if none is among them. */
export const spokenLanguage = (preferred: readonly string[]): 'en' | 'es' => {
  const languages = preferred.map(tag => tag.toLowerCase().split(/[-_]/, 1)[0])
  return languages.find(language => language === 'en' || language === 'es') ?? 'en'
}
