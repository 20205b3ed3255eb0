/*
 * Registers the classroom and the hygieneExam handlers on one backend.
 */
import type { Backend } from '../Endpoints';
import { classroom } from './classroom';
import { hygieneExam } from './hygieneExam';

export function exam(backend: Backend) {
  classroom(backend);
  hygieneExam(backend);
}
