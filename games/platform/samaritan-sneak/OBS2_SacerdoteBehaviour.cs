namespace Kelmo.Games.OBomSamaritano2;

/// <summary>The priest or the Levite, who hurries by while nobody steers.</summary>
sealed class OBS2_SacerdoteBehaviour(string says, OBS2_SpeechPosition speech) : Component
{
    const float HalfScreen = 9.2f;

    public static Person Make(string name, Figure who, OBS2_SpeechPosition speech)
    {
        Person it = Meetings.Somebody(name, who, 0, Gesture.Walk);
        (it.Active, it.Order, it.Y) = (false, GameScene.InFront + 5, Road.Ground - 0.5f);           // he walks before the rocks, and is heard
        it.Add(new SoundWhile(Sounds.Effect("step"), () => true) { Volume = 0.25f });
        it.Add(new OBS2_SacerdoteBehaviour(name.ToLowerInvariant(), speech));
        return it;
    }

    /// <summary>He comes from the right, doesn't stop, and is out of sight when all has been said.</summary>
    public IEnumerator<Wait> Pass()
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        var who = (Person)Object;
        game.Halt();
        yield return Wait.Seconds(0.8f);                              // until the view is there
        who.X = Camera.Position.X + HalfScreen + 1;
        who.Active = true;
        who.View.FacesLeft = true;
        Tween walk = who.SlideTo(new Vector2(Camera.Position.X - HalfScreen - 1, who.Y), 6.5f, Ease.Linear);
        yield return Wait.Seconds(1.6f);
        yield return speech.Say(who.View, says, OBS2_SpeechPosition.High);
        yield return walk;
        who.Active = false;
        speech.Hush();
        game.GoOn();
    }
}
