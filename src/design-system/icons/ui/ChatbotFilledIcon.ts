/*
 * Eyes are cut from the head; the ears are added afterwards, untouched by the cut.
 */
import { cut, disc, grow } from '../draw';
import { chatbot, chatbotEars } from '../laterShapes';

export const ChatbotFilledIcon = () =>
  cut(grow(chatbot), disc(13.5, 16.5, 1.5), disc(18.5, 16.5, 1.5)) + chatbotEars();
