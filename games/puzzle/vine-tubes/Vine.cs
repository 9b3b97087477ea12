namespace Kelmo.Games.Videira2;

/// <summary>The vine on top of the earth, whose foot is at 0. When water comes, it bursts with grapes.</summary>
sealed class Vine : SceneObject
{
    const float Seconds = 0.6f;

    readonly Prop lush;

    public Vine(Place at, bool isLush = false) : base("Vine", at)
    {
        Add(new Prop(Pictures.DryVine));
        Add(lush = new Prop(Pictures.LushVine) { Alpha = isLush ? 1 : 0 });
    }

    public void Bloom()
    {
        lush.FadeTo(1, Seconds);
        lush.PunchScale(new Vector2(0.06f), Seconds);
    }

    public void Wait() => lush.FadeTo(0, Seconds);
}
