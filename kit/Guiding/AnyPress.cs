namespace Kelmo.Games.Generics;

/// <summary>For screens on which any tap or key leads on: <c>if (AnyPress.On(Object.Scene)) GoOn();</c></summary>
public static class AnyPress
{
    /// <summary>Something was pressed in this frame that isn't for a button, and no other screen lies over this one.</summary>
    public static bool On(Scene? scene)
    {
        if (!Input.AnythingPressed || World.Current.Scenes.Loaded[^1] != scene) return false;
        return Input.Pointer.WentDown ? Input.Pointer.Under.FirstOrDefault()?.FindAbove<Button>() is null : !Scenes.FindAll<Button>().Any(button => button.IsCalled);
    }
}
