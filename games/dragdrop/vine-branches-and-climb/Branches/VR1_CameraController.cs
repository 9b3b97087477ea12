namespace Kelmo.Games.Videira1.Game1;

/// <summary>Rises from vine to vine, and Kiro climbs along.</summary>
sealed class VR1_CameraController(EventDispatcher events, SceneObject kiro) : Component
{
    const float m_transitionTime = 1.5f, m_timeToNextScene = 0.5f;

    const string m_NextGameScene = "TutorialGame2";

    /// <summary>Kiro's, seen from the middle of the screen.</summary>
    readonly float feet = kiro.Y;

    VR1_Vine? vine;

    protected override void OnCreated()
    {
        events.Subscribe<OnVineShowAnimation>(it =>
        {
            vine = it.Vine;
            Rise(vine.Height, m_transitionTime, Ease.InOutQuad).Then(() => events.Emit(new OnVineActivate()));
        });
        events.Subscribe<OnVineCompleted>(_ => Object.Later(VR1_VineManager.GreenSeconds, ClimbToUppermost));
        events.Subscribe<OnGameEnd>(it => Rise(Tower.Stretch * (it.VineCount + 1), m_transitionTime * 2, Ease.OutQuad).Then(GoOn));
    }

    void ClimbToUppermost() => Climb(vine!.Slots[^1].Y, VR1_VineManager.MealSeconds, Ease.InOutQuad);

    void GoOn() => Object.Later(m_timeToNextScene, () => Scenes.Load(m_NextGameScene));

    /// <summary>Kiro is there already, or comes along: in the end he is as far down as at the beginning.</summary>
    Tween Rise(float to, float seconds, Easing ease)
    {
        float from = Camera.Position.Y;
        if (to > from) Climb(to + feet, seconds, ease);
        return Object.Change(from, to, seconds, y => Camera.Position = new Vector2(0, y), ease);
    }

    void Climb(float to, float seconds, Easing ease)
    {
        kiro.Get<Animator>().SetBool("Climb", true);
        Object.Change(kiro.Y, to, seconds, y => kiro.Y = y, ease).Then(() => kiro.Get<Animator>().SetBool("Climb", false));
    }
}
