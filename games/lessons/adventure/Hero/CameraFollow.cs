namespace Brotevo;

/// <summary>The camera of the levels: comes down to Kiro from the sky, goes along with him, and comes nearer while he talks with somebody.</summary>
public sealed class CameraFollow : Kelmo.Games.Generics.CameraFollow
{
    /// <summary>Half of what is seen from top to bottom, in places. A week with much to see high up can look from further away.</summary>
    public const float Near = 4.15f;

    const float Above = 20;

    /// <summary>In a talk all is so much larger. A little more, and all pictures would be painted anew.</summary>
    const float Closer = 1.2f;

    /// <summary>Then soles are so high above the lower edge: tall people don't stand behind their own words, and there is room for what can be answered.</summary>
    static readonly (float Near, float Far) OverEdge = (0.95f, 1.6f);

    /// <summary>Who talks is never further from the middle: there he would stand behind an answer.</summary>
    const float Beside = 1.7f;

    const float ComesSeconds = 0.25f;

    /// <summary>Who falls far sees sooner where he will land: so much lower the view looks then, beginning at such a speed.</summary>
    const float LooksDown = 2.4f, Fast = 9, Fastest = 18;

    /// <summary>As the level was opened with: all is painted in that size.</summary>
    readonly float halfHeight = Camera.HalfHeight;

    KiroController? kiro;
    NpcBehaviour[] people = [];
    Vector2 there;
    float closer, near, coming, aside, turning, down, sinking;

    public CameraFollow() => m_verticalOffset = 2;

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
        people = [.. Scenes.FindAll<NpcBehaviour>()];
        base.OnFirstFrame();
    }

    protected override void OnAfterFrame()
    {
        base.OnAfterFrame();
        float falls = kiro is { m_grounded: false, OnSwimming: false, IsCarriedBack: false } ? Math.Clamp((-kiro.m_velocity.Y - Fast) / (Fastest - Fast), 0, 1) : 0;
        down = Smooth.Damp(down, falls * LooksDown, ref sinking, ComesSeconds);
        Camera.Position = Camera.Position with { Y = MathF.Max(m_bottomLimit, Camera.Position.Y - down) };
        ComeNearer();
    }

    /// <summary>To who talks with Kiro, and to the middle of what is shown.</summary>
    void ComeNearer()
    {
        (Vector2 Place, float Nearness)? seen = Shown() ?? Talk();
        if (seen is (Vector2 place, float nearness)) (there, closer) = (place, nearness);
        aside = Smooth.Damp(aside, seen is null ? 0 : 1, ref turning, ComesSeconds);
        near = Smooth.Damp(near, seen is null ? 0 : closer, ref coming, ComesSeconds);
        Camera.HalfHeight = halfHeight / (1 + (Closer - 1) * near);
        if (aside < 0.001f) return;
        float wider = HalfWidth * (1 - Camera.HalfHeight / halfHeight);                       // so much nearer it may look to the level's ends
        var goal = new Vector2(Math.Clamp(there.X, m_leftLimit - wider, MathF.Max(m_leftLimit - wider, m_rightLimit + wider)), there.Y + Camera.HalfHeight - float.Lerp(OverEdge.Far, OverEdge.Near, near));
        Camera.Position = Vector2.Lerp(Camera.Position, goal, aside);
    }

    /// <summary>Unless Kiro has run away from it.</summary>
    (Vector2, float)? Shown()
    {
        const float Around = 6.5f;
        return people.OfType<Moment>().FirstOrDefault(it => it.Alive() && it.IsShown) is Moment moment && MathF.Abs(moment.Object.WorldPosition.X - m_target.Object.WorldPosition.X) < Around
            ? (moment.Object.WorldPosition, moment.IsNear ? 1 : 0) : null;
    }

    (Vector2, float)? Talk()
    {
        if (kiro is not { m_playerState: KiroController.PlayerStates.Talking, IsCarriedBack: false }) return null;
        if (people.FirstOrDefault(it => it.Alive() && it.State != NpcBehaviour.NPCstates.None) is not NpcBehaviour speaker) return null;
        float kiros = m_target.Object.WorldPosition.X, his = Moment.PlaceOf(speaker).X;
        return (new Vector2(MathF.Max((kiros + his) / 2, his - Beside), m_target.Bounds.Least.Y), 1);
    }
}
