namespace Kelmo.Games.TesouroCeu;

/// <summary>The last piece is in its place: the picture gets a golden frame, and swells for joy.</summary>
sealed class WholePicture : SceneObject
{
    const float Seconds = 2.2f, Swelling = 0.05f;

    public WholePicture(StoryPicture story, Vector2 at, Action whenShown, Action whenSeen) : base("Whole", at, active: false, order: 30)
    {
        Add(new Image(Pictures.Framed(story.Whole)));
        Add(new SceneObject("Stars") { Particles.Sparkle(StoryPicture.Size, 26, Bursts.Star) });
        Add(new WhenShown(whenShown));
        Add(new TweenPlayer("Whole", Seconds, Swell, Ease.Linear) { PlaysWhenShown = true, OnComplete = whenSeen });
        IsFarOff = true;
    }

    static void Swell(SceneObject it, float t)
    {
        it.Alpha = MathF.Min(1, t * 6);
        it.Scale = new Vector2(1 + Swelling * MathF.Sin(MathF.PI * MathF.Min(1, t * 2)));
    }
}
