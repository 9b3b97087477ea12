namespace Kelmo.Games.DaviEGolias;

/// <summary>
/// What is seen of a shot: the stone flies in an arc, and there something breaks, splashes or only raises dust. What it
/// counts for was decided when the sling let go.
/// </summary>
sealed class Shot : Component
{
    /// <summary>So long the stone flies; so long the whole is there.</summary>
    public const float Seconds = 0.3f, Whole = 0.8f;

    const float Arc = 80;

    public required SceneObject stone, standIn, shards, water, dust, flash;

    /// <summary>Shows for a moment which way the stone has flown.</summary>
    public required Line trail;

    AudioClip? sound;
    bool isFlying;

    /// <param name="target">What it meets. A jar is hidden by now; until the stone comes, a likeness stands in its place.</param>
    public static void Throw(Template bullet, SceneObject parent, Vector2 at, AudioClip? sound, SceneObject? target)
    {
        SceneObject copy = bullet.Copy(parent, at);
        copy.Later(Whole, copy.Destroy);
        Shot shot = copy.Get<Shot>();
        shot.sound = sound;
        shot.Fly(from: Sling.instance.LetGo(), target);
    }

    void Fly(Vector2 from, SceneObject? target)
    {
        Vector2 goal = target?.WorldPosition ?? Object.WorldPosition;
        if (target?.Find<DG1_TargetInfos>() is not null)
        {
            standIn.WorldPosition = goal;
            standIn.Scale = new Vector2(target.WorldScale);
            standIn.Get<Image>().Picture = target.Find<Image>()!.Picture;
            standIn.Active = true;
        }
        stone.WorldPosition = from;
        isFlying = true;
        stone.ScaleTo(0.5f, Seconds, Ease.Linear);
        stone.JumpTo(goal, Arc, Seconds, Ease.Linear).Then(() => Land(target));
    }

    protected override void OnAfterFrame()
    {
        if (isFlying) trail.Add(stone.Position);
    }

    void Land(SceneObject? target)
    {
        isFlying = false;
        trail.Object.FadeTo(0, 0.25f);
        sound.Play();
        standIn.Active = false;
        SceneObject burst = target is null ? dust : target.Find<DG1_TargetInfos>() is not DG1_TargetInfos jar ? flash : jar.isBlue ? water : shards;
        burst.WorldPosition = stone.WorldPosition;
        burst.Active = true;
        stone.JumpTo(stone.WorldPosition - new Vector2(0, 70), 26, 0.35f, Ease.Linear);      // it is heavy, and drops
        stone.FadeTo(0, 0.3f).After(0.15f);
    }
}
