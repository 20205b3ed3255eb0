/*
 * Derives three picture-backed screen bases from three plain ones. `overPicture` takes a base
 * class and returns a subclass whose `render` and `renderHeader` hand the screen itself to the
 * `ImageFrame` functions. The other methods it adds are defaults for a screen to override.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { ScreenBackground } from '@/assets/brand/ScreenBackground';
import { renderImageFrame, renderImageFrameHeader, type PlainFramed } from './ImageFrame';
import { InitScreen } from './InitScreen';
import { ListScreen } from './ListScreen';
import { Screen } from './Screen';

// A mixin's constructor must take `any[]`: that is how TypeScript keeps the base's own signature and type parameters.
// oxlint-disable-next-line typescript/no-explicit-any
type ScreenClass = abstract new (...args: any[]) => PlainFramed;

/** The same base, drawn over a full-size picture under a transparent header. */
function overPicture<Base extends ScreenClass>(Plain: Base) {
  abstract class OverPicture extends Plain {
    imageSource(): ReactNode {
      return <ScreenBackground />;
    }

    headerPosition(): boolean {
      return false;
    }

    getHeaderStyle(): StyleProp<ViewStyle> {
      return null;
    }

    renderExtraView(): ReactNode {
      return null;
    }

    /**
     * Passes `this` rather than ready-made values, so the overrides of the concrete screen are the
     * ones in force.
     */
    override renderHeader(): ReactNode {
      return renderImageFrameHeader(this);
    }

    override render(): ReactNode {
      return renderImageFrame(this);
    }
  }
  // Each call makes a class of its own, so the three bases share no `OverPicture` that an
  // `instanceof` could test for.
  return OverPicture;
}

/**
 * The mixin's result keeps the generic constructor of its base, which is why the type arguments
 * can follow the call.
 */
export abstract class ImageBackgroundScreen<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
> extends overPicture(Screen)<Route, State, Props> {}

/** @public */
export abstract class InitImageBackgroundScreen<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
> extends overPicture(InitScreen)<Route, State, Props> {}

export abstract class BigPictureListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends overPicture(ListScreen)<Route, Item, State, Props> {}
