namespace Kelmo.Games.Generics;

/// <summary>A tick or a cross on what was tapped, for a moment: <c>card.Mark(isRight)</c></summary>
public static class Marks
{
    const float Seconds = 0.9f;

    static readonly Template right = new(() => Sign(Ui.Right)), wrong = new(() => Sign(Ui.Wrong));

    /// <param name="at">From the middle of the thing.</param>
    public static void Mark(this SceneObject thing, bool isRight, Vector2 at = default, float seconds = Seconds)
    {
        SceneObject sign = (isRight ? right : wrong).Copy(thing);
        sign.Position = at;
        sign.Later(seconds, sign.Destroy);
        if (!isRight) thing.ShakePosition(8, 0.3f);
    }

    static Prop Sign(Picture picture) => new(picture, name: "Mark") { new PopIn(seconds: 0.25f) };
}
