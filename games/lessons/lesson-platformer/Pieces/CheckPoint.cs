using Kelmo.Games.LessonPlatformer;
using Managers;

/// <summary>
/// A lamp on the way. Once lit it stays so, and Kiro comes back to it. From eight years on each begins a new level, in which nobody is led until
/// he has fallen. For who is younger the whole lesson is the first one: one finger can't run and jump at once.
/// </summary>
public sealed class CheckPoint : Component
{
    static readonly Template sparkle = Bursts.Stars(Looks.Pixel);

    static readonly Vector2 flame = new(0.7f, 3.2f);

    /// <summary>Nearly half as high as the picture.</summary>
    public const float Size = 1.35f * Looks.Pixel;

    /// <summary>Higher numbers lie further on.</summary>
    public required int checkPointId { get; init; }

    public required SceneObject Dark { get; init; }

    public required SceneObject Light { get; init; }

    public required Collider myCollider { get; init; }

    /// <returns>Where he comes back.</returns>
    public Vector2 ActivateCheckPoint()
    {
        BT_AudioHandler.Play(BT_AudioHandler.Begin);
        if (AppController.USER_AGE >= (int)AppConstants.Age.eight_nine) Led.Level = checkPointId - 1;
        (Dark.Active, Light.Active, myCollider.Enabled) = (false, true, false);
        LessonEvents.LampLit.Raise(checkPointId);
        Flare();
        return Object.WorldPosition;
    }

    /// <summary>When it is lit, and each time that it takes Kiro in again.</summary>
    public void Flare()
    {
        const float Growth = 0.25f, Seconds = 0.6f;
        Light.PunchScale(new Vector2(Growth * Size), Seconds, vibrato: 4);
        sparkle.Copy(at: Object.WorldPosition + flame);
    }
}
