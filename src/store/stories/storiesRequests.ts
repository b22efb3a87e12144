import {storiesProducts, storiesView} from '@/records/routes/stories';
import {createRouteAction} from '@/store/createRequestAction';

export const postViewStory = createRouteAction('storyView', storiesView);

export const getStoryProducts = createRouteAction('storyProducts', storiesProducts);
