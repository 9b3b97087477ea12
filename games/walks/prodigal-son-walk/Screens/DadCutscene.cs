/*
 * Stages the meeting at the end of the last level. Yard builds the father, a second son, the hug
 * and the trigger "Seen", and hides what is not needed yet. Touching the trigger leads through the
 * game controller to Play, whose routine swaps the figures under a white screen, lets the father
 * walk up, shows the hug and then calls next. Until then FP2_Level5CameraBehavior draws the view
 * closer; the routine finds it on its own object and turns it off, so both must stay together on
 * "Meeting".
 */
namespace Kelmo.Games.OFilhoProdigo;

/// <summary>The father before his house. As soon as he sees his son, the screen turns white, he comes, and they hug.</summary>
public sealed class DadCutscene(SceneObject dad, SceneObject son, SceneObject playerCutscene, SceneObject hug, FollowCamera camera) : Component
{
    /// <summary>
    /// Near is where the father stops beside his son, and half of it is the middle of the hug, so
    /// the two stay in step.
    /// </summary>
    const float Near = 0.75f, Speed = 3, View = 3, White = 0.3f;

    static readonly Living together = new Pair(Cast.Father, Pictures.Son, Touch.Hug);

    readonly AudioClip m_gameEndMusic = Sounds.Music("happy-walk", new Dress(Shift: 3, Lead: "guitar")), met = Sounds.Effect("heart-won");

    /// <summary>
    /// The father stands at the first place; the second is where the son waits for him after the
    /// screen has turned white.
    /// </summary>
    public static SceneObject Yard(Vector2 at, Vector2 sees, SceneObject son, FollowCamera camera)
    {
        var view = new FigureView(Cast.Father, Gesture.Wave) { Also = [.. Strides.All, Gesture.Welcome], FacesLeft = true };
        SceneObject dad = new("Dad", at)
        {
            new ByHeight(), new SceneObject("Look", at: (0, -0.25f), scale: 1.25f * Field.Pixel) { view, new Strides(view) },
        };
        SceneObject player = new("Player Cutscene", sees, order: Field.OrderAt(sees.Y), active: false)
        {
            new SceneObject("Look", at: (0, -0.25f), scale: 0.95f * Field.Pixel) { new FigureView(Pictures.Son, Gesture.Wave) },
        };
        // Halfway between the two: the father stops 0.75 to the right of the son, so the hug
        // appears 0.375 to the right.
        SceneObject hug = new("Hug", sees + new Vector2(Near / 2, -0.25f), 1.05f * Field.Pixel, order: Field.OrderAt(sees.Y), active: false)
        {
            together.View(),
        };
        return new SceneObject("Yard")
        {
            new Prop(Pictures.Sunrise, at + new Vector2(-1, 3), Field.Pixel, order: Field.Flat + 20), dad, player, hug,
            new SceneObject("Seen", sees - new Vector2(0.5f, 0), tag: "FOGUETE") { new BoxCollider(new Vector2(0.5f, 9)) { IsSolid = false } },
            new SceneObject("Meeting") { new DadCutscene(dad, son, player, hug, camera), new FP2_Level5CameraBehavior(camera, son, dad) },
        };
    }

    public void Play(Action next) => Run(DadCutsceneRoutine(next));

    IEnumerator<Wait> DadCutsceneRoutine(Action next)
    {
        // First of all, so that what runs by the level's clock stands still during the scene.
        Scenes.Find<LevelClock>()!.Stop();
        AudioController.Instance.Play(m_gameEndMusic, AudioController.SoundType.Music, loop: true);
        // The swap runs inside the fade, so nobody sees one son replace the other or the view
        // jump.
        yield return ScreenFade.Through(() =>
        {
            FP2_HUDController.instance.SetHUDVisibility(false);
            (son.Active, playerCutscene.Active) = (false, true);
            Object.Find<FP2_Level5CameraBehavior>()!.Enabled = false;
            (camera.Target, camera.Offset, camera.HalfHeight) = (playerCutscene, new Vector2(1.1f, 0.9f), View);
            // Only after the new target, offset and height are set, or it would jump to the old
            // ones.
            camera.Jump();
        }, White);
        yield return Wait.Seconds(1.5f);
        // Expects the father to the right of his son. With him at 10 and the son at 6, 3.25 places
        // are left, which take about 1.1 seconds at speed 3.
        float left = dad.X - playerCutscene.X - Near;
        yield return dad.SlideTo(playerCutscene.Position + new Vector2(Near, 0), left / Speed, Ease.Linear);
        yield return ScreenFade.Through(() => (dad.Active, playerCutscene.Active, hug.Active) = (false, false, true), White);
        met.Play();
        yield return Wait.Seconds(2.5f);
        // The hug stays for 2.5 seconds before the caller goes on.
        next();
    }
}

/// <summary>The nearer the son comes to his father, the closer is the view.</summary>
public sealed class FP2_Level5CameraBehavior(FollowCamera m_cam, SceneObject m_player, SceneObject m_dad) : Component
{
    const float Far = LevelScene.View, Closest = 2;

    protected override void OnFrame()
    {
        if (!m_player.Alive()) return;
        // The view begins to close in at a distance of 3.3 * 1.5 = 4.95 and is closest at 3 and
        // below.
        float size = Math.Clamp(Vector2.Distance(m_player.Position, m_dad.Position) / 1.5f, Closest, Far);
        // A height of null means that the view has not been narrowed yet, so this is done once,
        // just before the first change.
        if (size < Far && m_cam.HalfHeight is null) World.Current.Camera.PaintInSteps();
        // Once set, the height is followed back up to Far as well, so the view widens again if he
        // walks away.
        if (size < Far || m_cam.HalfHeight is not null) m_cam.HalfHeight = size;
    }
}
