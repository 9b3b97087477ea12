namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Lets the priest and the Levite come by in their parts of the road, and the innkeeper at its end. Each comes once.</summary>
sealed class OBS2_ActivateNewCharacter : Component
{
    readonly OBS2_SpeechPosition speech;
    readonly Person innkeeper, priest, levite;
    readonly float inn;

    bool hasArrived;

    public OBS2_ActivateNewCharacter(Road road, OBS2_SpeechPosition speech)
    {
        (this.speech, inn) = (speech, road.PlaceOf('I'));
        innkeeper = Meetings.Somebody("Innkeeper", Cast.Innkeeper, inn + 1.4f, Gesture.Idle, Gesture.Wave);
        priest = OBS2_SacerdoteBehaviour.Make("Priest", Cast.Priest, speech);
        levite = OBS2_SacerdoteBehaviour.Make("Levite", Cast.Levite, speech);
    }

    public SceneObject[] People => [innkeeper, priest, levite];

    /// <param name="sign">As road.txt has it; for any other nobody comes.</param>
    public void PassBy(char sign)
    {
        if ((sign == 'P' ? priest : sign == 'L' ? levite : null) is Person who) Run(who.Get<OBS2_SacerdoteBehaviour>().Pass());
    }

    protected override void OnFrame()
    {
        if (hasArrived || OBS2_GameController.Instance.m_samaritan.X < inn - Meetings.Reaches) return;
        hasArrived = true;
        Run(Arriving(OBS2_GameController.Instance));
    }

    IEnumerator<Wait> Arriving(OBS2_GameController game)
    {
        game.Remove(OBS2_GameController.Hud);
        game.SetFinished();
        yield return Wait.Seconds(0.6f);
        innkeeper.View.Do(Gesture.Wave);
        yield return speech.Say(innkeeper.View, "inn.1", OBS2_SpeechPosition.High);
        yield return speech.Say(game.m_samaritanAnimator, "inn.2", OBS2_SpeechPosition.High);
        speech.Hush();
        game.Add(OBS2_GameController.Final);
    }
}
