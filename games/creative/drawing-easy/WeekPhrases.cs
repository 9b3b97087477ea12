using Events;
using Painting;

namespace Drawing.Phrases;

/// <summary>The phrase below a drawing, in the child's language. Its letters take the colour in use one by one, whatever the tool.</summary>
public sealed class WeekPhrases : Component
{
    readonly AudioClip paints = Sounds.Effect("pop");

    public required DrawingScript drawingScript;
    public required DrawingColoring drawingColoring;
    public required GameEvents phrasePaintedEvent;

    public void PaintPhrase()
    {
        if (!Input.Pointer.WentDown
            || World.Current.Input.HitAt(Input.Pointer.Position)?.Find<PaintedLetter>() is not PaintedLetter letter
            || letter.Object.Parent != Object) return;
        drawingColoring.SetPhraseDrawingTimer();
        phrasePaintedEvent.Raise();
        letter.Paint(drawingScript.currentColor, null);
        paints.Play();
    }

    protected override void OnFrame() => PaintPhrase();
}
