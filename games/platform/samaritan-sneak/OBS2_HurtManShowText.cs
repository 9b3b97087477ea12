/*
 * Plays the meeting with the hurt man once. OnFrame waits until the Samaritan is within
 * Meetings.Reaches of him and then starts Helping, a coroutine that halts the game, lets both
 * talk, swaps the figures and hands the road back with GoOn. The four figures made at the start
 * take turns by their Active flags: bandaged takes the place of hurtMan, and ridingHome that of
 * bandaged and donkey.
 */
namespace Kelmo.Games.OBomSamaritano2;

/// <summary>The hurt man: the Samaritan kneels down to him, and he rides along on the donkey.</summary>
sealed class OBS2_HurtManShowText : Component
{
    const float Close = 3, Usual = 5, HalfScreen = 9.2f;

    readonly FollowCamera camera;
    readonly OBS2_SpeechPosition speech;
    readonly Person hurtMan, bandaged;
    readonly SceneObject donkey = Meetings.Animal("Donkey", new AnimalView(Animals.Donkey));
    readonly SceneObject ridingHome = Meetings.Animal("Riding home",
        new LivingView(new Rider(Animals.Donkey, Cast.HurtMan with { Mood = Mood.Happy, Stance = Pose.Stand })));

    bool hasHelped;

    public OBS2_HurtManShowText(Road road, FollowCamera camera, OBS2_SpeechPosition speech)
    {
        (this.camera, this.speech) = (camera, speech);
        hurtMan = Meetings.Somebody("Hurt man", Cast.HurtManWithoutBandage, road.PlaceOf('H'), Gesture.Sit);
        bandaged = Meetings.Somebody("Bandaged man", Cast.HurtMan, road.PlaceOf('H'), Pictures.SitsGladly);
        bandaged.Active = false;
        // The Samaritan is looked up when the follower asks for him, not while the road is still
        // being built.
        ridingHome.Add(new Follows(() => OBS2_GameController.Instance.m_samaritan, apart: 2.6f));
    }

    public SceneObject[] People => [hurtMan, bandaged, donkey, ridingHome];

    protected override void OnFrame()
    {
        if (hasHelped || OBS2_GameController.Instance.m_samaritan.X <= hurtMan.X - Meetings.Reaches) return;
        // Set before the coroutine starts, since Helping takes many frames and the next one would
        // otherwise start it again.
        hasHelped = true;
        Run(Helping(OBS2_GameController.Instance));
    }

    IEnumerator<Wait> Helping(OBS2_GameController game)
    {
        game.Halt();
        game.PlayOST(1);
        (camera.HalfHeight, camera.Offset) = (Close, new Vector2(hurtMan.X - 1 - camera.Target!.X, 0.1f));
        // One unit beyond the left edge of the usual view, 9.2 + 1 = 10.2 from the middle, so
        // nobody sees him appear.
        donkey.X = Camera.Position.X - HalfScreen - 1;
        donkey.Active = true;
        donkey.SlideTo(new Vector2(hurtMan.X - 5, donkey.Y), 4);
        yield return Wait.Seconds(1);
        yield return speech.Say(hurtMan.View, "hurt.1", OBS2_SpeechPosition.HighClose);
        yield return speech.Say(game.m_samaritanAnimator, "hurt.2", OBS2_SpeechPosition.HighClose);
        game.m_samaritanAnimator.Do(Gesture.Kneel);
        yield return Wait.Seconds(1.2f);
        Pictures.Hearts.Copy(at: hurtMan.Position + new Vector2(0, 1.2f));
        (hurtMan.Active, bandaged.Active) = (false, true);
        yield return speech.Say(bandaged.View, "hurt.3", OBS2_SpeechPosition.HighClose);
        speech.Hush();
        game.m_samaritanAnimator.Do(Gesture.Idle);
        (ridingHome.Position, ridingHome.Active, bandaged.Active, donkey.Active) = (donkey.Position, true, false, false);
        (camera.HalfHeight, camera.Offset) = (Usual, default);
        game.PlayOST(0);
        game.GoOn();
    }
}
