namespace Kelmo.Games.Tavurin;

/// <summary>The story's land in the evening. With the sand the sun goes down, and the last grain falls under the stars.</summary>
sealed class Sunset : SceneObject
{
    /// <summary>Seen as soft, and the whole screen needn't be painted in every frame.</summary>
    const float Steps = 60;

    public Sunset(StoryLook look, VN_SandEffect sand) : base("Land")
    {
        Picture evening = look.LandAt(Daylight.Evening), night = look.LandAt(Daylight.Night);
        Add(new Image(evening));
        if (night == evening) return;
        var dark = new Prop(night) { IsFarOff = true, Alpha = 0 };
        Add(dark);
        Add(new EachFrame(() => dark.Alpha = MathF.Floor(sand.Share * Steps) / Steps));
    }
}
