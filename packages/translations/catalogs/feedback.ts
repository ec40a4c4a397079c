import { catalog } from '../catalog'

export const feedback = catalog({
  downvoteFeedbackModalHeader: ["Tell us why it wasn't helpful", 'Díganos por qué no le resultó útil'],
  downvoteFeedbackModalSubHeader: [
    'Your feedback will help us improve your experience for patients like you.',
    'Sus comentarios nos ayudarán a mejorar la experiencia de pacientes como usted.',
  ],
  insightFeedbackAlreadyKnew: ['I already knew this information', 'Ya conocía esta información'],
  insightFeedbackNotInterested: ["I'm not interested in this topic", 'No me interesa este tema'],
  insightFeedbackDoesNotReflectExperience: ['It does not reflect my experience', 'No refleja mi experiencia'],
  insightFeedbackOther: ['Other', 'Otro motivo'],
  insightFeedbackOtherTextInput: ['Please share your reasoning', 'Cuéntenos el motivo'],
  downvoteFeedbackOtherInputPlaceholder: ['Write your response here.', 'Escriba su respuesta aquí.'],
  insightFeedbackOtherMaxLengthError: [
    'Exceeded maximum characters allowed: {maxLength}',
    'Superó el máximo de caracteres permitidos: {maxLength}',
  ],
  selectAnswerPrompt: [
    'Please select an answer for "{question}"',
    'Seleccione una respuesta para “{question}”',
  ],
  provideResponsePrompt: [
    'Please provide a response for "{question}"',
    'Escriba una respuesta para “{question}”',
  ],
})
