import { application as endpoints } from '@/shell/api/app/application';
import { answer, paged } from '../../endpoints';
import { photoSets } from '../../world/home/pages';

export const application = answer(endpoints, {
  getPhotoPage: (page) => paged(photoSets(), page),
});
