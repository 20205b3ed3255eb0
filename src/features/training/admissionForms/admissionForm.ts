/*
 * Converts between a post and the form state, and decides when a form is complete and what it
 * sends. formOf fills the form from a post, editedPost turns the form back into post fields, and
 * each kind of form has its own check and its own selection of fields.
 */
import { CultivationType, type Admission, type AdmissionChoices } from '../types';

/** The fields of both forms: each hears the other's pickers too, and sends only its own. */
export interface AdmissionForm extends AdmissionChoices, Pick<Admission, 'beginTime'> {
  apprenticeDes: string;
  recruitNum: string;
  classStr: string;
}

/** The form for a post to edit, or an empty one. */
export function formOf(post: Partial<Admission> = {}): AdmissionForm {
  // The label for places is built here: 3 gives '3个', while a missing or zero number leaves it
  // undefined.
  const { apprentice, free, freeStr, beginTime, chargeType, chargeTypeStr, teacherInfo } = post;
  return {
    apprentice,
    apprenticeStr: apprentice ? `${apprentice}个` : undefined,
    free,
    freeStr,
    apprenticeDes: post.apprenticeDes ?? '',
    beginTime,
    chargeType,
    chargeTypeStr,
    recruitNum: String(post.recruitNum ?? ''),
    classStr: post.classStr ?? '',
    teacherId: teacherInfo?.userId,
    teacherStr: teacherInfo?.nickname,
  };
}

/** What the form has made of the post's fields. */
export function editedPost({ teacherId, teacherStr, ...fields }: AdmissionForm): Partial<Admission> {
  // Puts the teacher back under teacherInfo, where formOf reads it.
  return { ...fields, teacherInfo: { userId: teacherId, nickname: teacherStr } };
}

/**
 * Tests truthiness only, so a single space passes as a description.
 */
export const isApprenticeFormComplete = (form: AdmissionForm) =>
  [form.apprentice, form.teacherId, form.free, form.apprenticeDes].every(Boolean);

/**
 * Number() makes a beginTime of '0' count as missing, while recruitNum stays text, so '0' passes
 * there.
 */
export const isClassFormComplete = (form: AdmissionForm) =>
  [Number(form.beginTime), form.chargeTypeStr, form.recruitNum, form.classStr, form.teacherId].every(Boolean);

export function apprenticeFields(form: AdmissionForm) {
  // Choices not yet made go out as empty strings.
  const { apprentice = '', teacherId, free = '', freeStr = '', apprenticeDes } = form;
  return { cultivationType: CultivationType.apprentice, apprentice, teacherId, free, freeStr, apprenticeDes };
}

export function classFields(form: AdmissionForm) {
  const { beginTime = '', chargeType = '', chargeTypeStr = '', recruitNum, classStr, teacherId } = form;
  return {
    cultivationType: CultivationType.class,
    beginTime,
    chargeType,
    chargeTypeStr,
    recruitNum,
    classStr,
    teacherId,
  };
}
