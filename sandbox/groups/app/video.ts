/*
 * Pages the short videos, filtered by catalog and title, and opens a single one by id.
 */
import { video as endpoints } from '@/shell/api/app/video';
import { answer, paged, Refusal } from '../../endpoints';
import { shortVideos } from '../../world/social/shortVideos';

export const video = answer(endpoints, {
  getVideoPage({ catalog, title = '', ...page }) {
    const found = shortVideos().filter(
      (one) => (!catalog || one.catalog === catalog) && one.title.includes(title.trim()),
    );
    return paged(found, page);
  },
  getVideoDetail({ id }) {
    const found = shortVideos().find((one) => one.id === Number(id));
    if (!found) throw new Refusal('视频不存在或已下架');
    // The count is raised on the found record before it is returned, so the answer already
    // includes this view.
    found.views++;
    return found;
  },
});
