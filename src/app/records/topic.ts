import type { Flag } from './common';
import type { InterLocution } from './interLocution';

export interface TopicTab {
  title?: string;
  /** Sent back with each request for the tab's posts. */
  param?: string | number;
}

/** A circle, which the server calls a topic. */
export interface Topic {
  topicId: string;
  /** The name in lists and in the publish form. */
  originalTitle?: string;
  /** The name on the circle's page and on posts. */
  title?: string;
  desc?: string;
  /** The first is the cover. */
  imgUrlList?: string[];
  /** The first is the icon. */
  thumbUrlList?: string[];
  follower_count?: number;
  /** Members again, as some lists name them. */
  joinNum?: number;
  feedNum?: number;
  /** In lists: "1" or 1 when the viewer has joined. */
  isFollow?: string | number;
  /** In the detail: "1" or 1 when the viewer has joined. */
  favorite?: string | number;
  unreadCount?: number;
  hot?: Flag;
  /** 1 when the circle's page offers posting. */
  public?: number;
  /** Who may post, "1" to "9"; anything else lets everyone. */
  privilege?: string | number;
  topicTabs?: TopicTab[];
  announcementContent?: string;
  announcementFeedId?: string;
  interLocutionList?: InterLocution[];
}

/** A class of circles. */
export interface TopicClassify {
  _id: string;
  name?: string;
  topicList?: Topic[];
}
