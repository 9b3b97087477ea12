namespace Kelmo.Games.GenteTaBiblia;

/// <summary>A sheet on its line in the sun, outside in the week's land.</summary>
sealed class Sheet : SceneObject
{
    /// <summary>From one sticker in the tray to the next.</summary>
    public const float StickerRoom = 200;

    const float Tray = -266;

    /// <summary>Of a single shadow.</summary>
    public static readonly Vector2 Middle = new(0, 22);

    public Sheet() : base("Sheet")
    {
        Add(new Prop(StoryLook.Now.LandAt(Daylight.Noon)));
        Add(new Prop(Pictures.Cloth));
    }

    public static Vector2 PlaceInTray(int number, int count) => new((number - (count - 1) / 2f) * StickerRoom, Tray);
}
