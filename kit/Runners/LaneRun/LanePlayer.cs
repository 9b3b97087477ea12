namespace Kelmo.Games.Generics;

/// <summary>The rider: glides to the lane that was tapped, and has lives to lose and to win.</summary>
public class LanePlayer : Component
{
    public const int MaxLife = 5, StarsToLife = 100;

    const float SwitchLaneDuration = 1, Catching = 0.25f, PuffsASecond = 9;

    static readonly Picture[] puffs = [.. new[] { 13f, 9 }.Select(size => Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, size * 1.4f, size, 6), Clear(Mix(Linen, Milk, 0.5f), 0.75f))))];

    readonly AudioClip m_crash = Sounds.Effect("crash"), swish = Sounds.Effect("whoosh");
    readonly Template impact = new(() => new Prop(Ui.LostHeart, scale: 1.4f * LaneRun.Pixel, name: "Impact", order: 200));

    /// <summary>Behind the feet as long as they gallop.</summary>
    internal readonly Particles dustParticles = new(puffs) { Room = new(70, 8), Speed = 330, Direction = 170, Spread = 22, Seconds = 0.7f };

    LaneManager manager = null!;
    Vector2 impactAt;
    float glidesFrom;
    int m_totalStarsCollected;

    public int life { get; private set; } = MaxLife;

    /// <summary>Where it rides, or is on its way to.</summary>
    public LaneController Lane { get; private set; } = null!;

    internal void Begin(LaneManager manager, LaneController lane, Vector2 impactAt) => (this.manager, Lane, this.impactAt) = (manager, lane, impactAt);

    /// <summary>Changes to that lane, also while the tutorial lets the child try. A second call for the same lane changes nothing.</summary>
    public virtual void OnPressed(LaneController lane)
    {
        if (manager.State == LaneManager.GameState.Pause || lane == Lane) return;
        Lane = lane;
        swish.Play(0.3f);
        float before = Object.Y;
        Object.FinishTweens();
        SceneObject look = Object.Child("Look")!;
        look.StopTweens();
        glidesFrom = Object.Y;
        look.Y += before - Object.Y;                                  // the eye sees no jump to the end of the last glide
        Tween glide = Object.Change(Object.Y, lane.Foot, SwitchLaneDuration, y => Object.Y = y), catchUp = look.Change(look.Y, 0, Catching, y => look.Y = y);
        if (Time.Scale != 0) return;
        glide.InRealTime();
        catchUp.InRealTime();
    }

    /// <summary>Where its feet will be after some seconds, if nobody taps again.</summary>
    public float HeightIn(float seconds)
    {
        float way = Lane.Foot - glidesFrom, gone = way == 0 ? 1 : Math.Clamp((Object.Y - glidesFrom) / way, 0, 1);
        float time = MathF.Min(1, 1 - MathF.Sqrt(1 - gone) + seconds / SwitchLaneDuration), late = MathF.Max(0, 1 - seconds / Catching);
        return float.Lerp(glidesFrom, Lane.Foot, Ease.OutQuad(time)) + Object.Child("Look")!.Y * late * late;
    }

    /// <returns>Whether it completed a life.</returns>
    internal bool TakeStar()
    {
        if (++m_totalStarsCollected < StarsToLife) return false;
        m_totalStarsCollected = 0;
        life++;
        return true;
    }

    internal void Crash()
    {
        life--;
        m_crash.Play();
        SceneObject lost = impact.Copy(Object);
        lost.Position = impactAt;
        lost.FadeTo(0, 3).Then(lost.Destroy);
        Object.Child("Look")!.ShakeAngle(9, 0.5f);
    }

    /// <summary>In front of what stands in the lane where it is now.</summary>
    protected override void OnFrame()
    {
        int lane = Enumerable.Range(0, LaneRun.Feet.Length).MinBy(i => MathF.Abs(LaneRun.Feet[i] - Object.Y));
        Object.Order = lane * LaneRun.LayersOfLane + 5;
        dustParticles.Rate = manager.Speed > 0 ? PuffsASecond : 0;
    }
}
