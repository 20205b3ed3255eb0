/** A browser has the file in memory anyway. */
export { postForm as streamForm } from './postForm';
