/*
 * Stroked head, with the filled variant's eye positions drawn as discs instead of holes.
 */
import { disc, line } from '../draw';
import { chatbot, chatbotEars } from '../laterShapes';

export const ChatbotIcon = () =>
  line(chatbot) + chatbotEars() + disc(13.5, 16.5, 1.5) + disc(18.5, 16.5, 1.5);
