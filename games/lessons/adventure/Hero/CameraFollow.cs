namespace Brotevo;

/// <summary>The camera of the levels: comes down to Kiro from the sky, goes along with him, and comes nearer while he talks with somebody.</summary>
public sealed class CameraFollow : Kelmo.Games.Generics.CameraFollow
{
    /// <summary>Half of what is seen from top to bottom, in places. A week with much to see high up can look from further away.</summary>
    public const float Near = 4.15f;

    const float Above = 20;

    /// <summary>In a talk all is so much larger. A little more, and all pictures would be painted anew.</summary>
    const float Closer = 1.2f;

    /// <summary>
    /// How high soles are above the lower edge in a talk: tall people don't stand behind their own words, and there is room for what can be
    /// answered.
    /// </summary>
    static readonly (float Near, float Far) OverEdge = (0.95f, 1.6f);

    /// <summary>Who talks is never further from the middle: there he would stand behind an answer.</summary>
    const float Beside = 1.7f;

    const float ComesSeconds = 0.25f;

    /// <summary>
    /// Who flies high sees where he will land: then the view is up to so much wider, and shows that much of the ground, and of the sky
    /// over him.
    /// </summary>
    internal const float Wider = 1.2f;

    const float GroundSeen = 1.3f, Tall = 2.2f;

    /// <summary>Over his head, where stars are counted; as he falls the view is quicker than he.</summary>
    static readonly (float Rising, float Falling) SkySeen = (1.5f, 0.3f);

    /// <summary>As the level was opened with: all is painted in that size.</summary>
    readonly float halfHeight = Camera.HalfHeight;

    /// <summary>One of them is in the level: in the week of the sower Kiro runs by himself.</summary>
    KiroController? kiro;
    BrotevoPlayer? runner;
    NpcBehaviour[] people = [];
    Vector2 there;
    float closer, near, coming, aside, turning, wide, widening, down, sinking;

    public CameraFollow() => m_verticalOffset = 2;

    /// <summary>One comes down into it as on ground.</summary>
    public Func<Vector2, bool> IsWater { get; init; } = _ => false;

    /// <summary>Half of what is seen from left to right while nobody talks.</summary>
    internal float HalfWidth => halfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;

    protected override FocusArea MakeFocus()
    {
        Vector2 raised = new(0, Above - m_focusArea.Y / 2);
        Area bounds = m_target.Bounds;
        return new FocusArea(new Area(bounds.Least + raised, bounds.Most + raised), m_focusArea, m_shouldCameraFollowVertical, m_lookDown);
    }

    protected override void OnFirstFrame()
    {
        Camera.HalfHeight = halfHeight;
        World.Current.Camera.PaintInSteps();
        kiro = m_target.Object.Find<KiroController>();
        runner = m_target.Object.Find<BrotevoPlayer>();
        people = [.. Scenes.FindAll<NpcBehaviour>()];
        base.OnFirstFrame();
    }

    protected override void OnAfterFrame()
    {
        base.OnAfterFrame();
        ShowLanding();
        ComeNearer();
    }

    /// <summary>The view stays low, or goes down before him, as long as all of him is seen.</summary>
    void ShowLanding()
    {
        const float Falls = 10;
        float feet = m_target.Bounds.Least.Y, lower = 0, wider = 0;
        float head = feet + Tall + float.Lerp(SkySeen.Rising, SkySeen.Falling, Math.Clamp(-(kiro?.m_velocity.Y ?? 0) / Falls, 0, 1));
        if (kiro?.SeesLanding(IsWater) is float ground)
        {
            float needed = (head - ground + GroundSeen) / 2;
            wider = Math.Clamp(needed / halfHeight, 1, Wider) - 1;
            float half = halfHeight * (1 + wider), highest = MathF.Max(ground - GroundSeen + half, head - half);
            lower = MathF.Max(0, Camera.Position.Y - highest);
        }
        wide = Smooth.Damp(wide, wider, ref widening, ComesSeconds);
        down = Smooth.Damp(down, lower, ref sinking, ComesSeconds);
        float beside = HalfWidth * wide, x = Math.Clamp(Camera.Position.X, m_leftLimit + beside, MathF.Max(m_leftLimit + beside, m_rightLimit - beside));
        float lowest = MathF.Max(m_bottomLimit + halfHeight * wide, head - halfHeight * (1 + wide));         // nobody flies out of the view
        Camera.Position = new Vector2(x, MathF.Max(lowest, Camera.Position.Y - down));
    }

    /// <summary>To who talks with Kiro, and to the middle of what is shown.</summary>
    void ComeNearer()
    {
        (Vector2 Place, float Nearness)? seen = Shown() ?? Talk() ?? Silence();
        if (seen is (Vector2 place, float nearness)) (there, closer) = (place, nearness);
        else if (IsElsewhere) (aside, turning, near, coming) = (0, 0, 0, 0);
        aside = Smooth.Damp(aside, seen is null ? 0 : 1, ref turning, ComesSeconds);
        near = Smooth.Damp(near, seen is null ? 0 : closer, ref coming, ComesSeconds);
        Camera.HalfHeight = halfHeight * (1 + wide) / (1 + (Closer - 1) * near);
        if (aside < 0.001f) return;
        float wider = HalfWidth * (1 - Camera.HalfHeight / halfHeight);                       // so much nearer it may look to the level's ends
        float x = Math.Clamp(there.X, m_leftLimit - wider, MathF.Max(m_leftLimit - wider, m_rightLimit + wider));
        var goal = new Vector2(x, there.Y + Camera.HalfHeight - float.Lerp(OverEdge.Far, OverEdge.Near, near));
        Camera.Position = Vector2.Lerp(Camera.Position, goal, aside);
    }

    (Vector2, float)? Shown() => people.OfType<Moment>().FirstOrDefault(it => it.Alive() && it.IsShown) is Moment moment ? ViewOf(moment) : null;

    /// <summary>All who play in it are seen, unless Kiro has run away from them.</summary>
    (Vector2, float)? ViewOf(Moment moment)
    {
        const float Around = 6.5f;
        Vector2 place = moment.Object.WorldPosition;
        return MathF.Abs(place.X - m_target.Object.WorldPosition.X) < Around ? (place, moment.IsNear ? 1 : 0) : null;
    }

    (Vector2, float)? Talk()
    {
        if (!IsTalking) return null;
        if (people.FirstOrDefault(it => it.Alive() && it.State != NpcBehaviour.NPCstates.None) is not NpcBehaviour speaker) return null;
        if (speaker.Asked is null && people.OfType<Moment>().FirstOrDefault(it => it.Alive() && it.Has(speaker)) is Moment moment && ViewOf(moment) is { } all)
            return all;                                               // his words speak of them; answers need the room at the sides
        float kiros = m_target.Object.WorldPosition.X, his = Moment.PlaceOf(speaker).X;
        return (new Vector2(MathF.Max((kiros + his) / 2, his - Beside), m_target.Bounds.Least.Y), 1);
    }

    bool IsTalking => kiro is { m_playerState: KiroController.PlayerStates.Talking, IsCarriedBack: false }
        || runner is { m_playerState: BrotevoPlayer.PlayerStates.Talking };

    /// <summary>Behind a curtain he was set down where the view isn't: it is there with him before all is seen again.</summary>
    bool IsElsewhere => MathF.Abs(there.X - m_target.Object.WorldPosition.X) > HalfWidth;

    /// <summary>Between two lines somebody does something: the view stays where it is.</summary>
    (Vector2, float)? Silence() =>
        aside > 0.5f && !IsElsewhere && IsTalking ? (there, closer) : null;
}
