namespace Kelmo.Games.OBomSamaritano2;

/// <summary>What is said on the road: one bubble at a time, over whoever speaks.</summary>
sealed class OBS2_SpeechPosition() : SceneObject("Talks")
{
    /// <summary>On the screen: so far from the middle a bubble is seen whole, and so high it is when the view is wide or close.</summary>
    public const float High = 186, HighClose = 236;

    const float TalksUpTo = 300;

    /// <summary>Where its tail hangs, in halves of the bubble.</summary>
    const float Tail = 0.55f;

    public void Hush()
    {
        foreach (SceneObject talk in Children.ToArray()) talk.Destroy();
    }

    /// <summary>The bubble hangs over the speaker, and goes along with who doesn't stop for it.</summary>
    public Wait Say(FigureView who, string term, float y)
    {
        Hush();
        var talk = new Talk(at: (0, y), who, width: 560);
        Add(talk);
        Wait said = talk.Say(Texts.Get(term));
        SpeechBubble bubble = talk.Children.OfType<SpeechBubble>().Single();
        bubble.Words.Add(new AutoType { m_letterPause = 0.04f });
        float tail = Tail * bubble.Size.X / 2 * (who.FacesLeft ? 1 : -1);
        talk.Add(new EachFrame(() => talk.X = Math.Clamp(Camera.ToScreen(who.Object.WorldPosition).X - tail, -TalksUpTo, TalksUpTo)));
        return said;
    }
}
