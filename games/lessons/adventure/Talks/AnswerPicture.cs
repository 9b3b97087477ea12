using System.Runtime.CompilerServices;

namespace Brotevo;

/// <summary>An answer's drawing in the size of its card.</summary>
static class AnswerPicture
{
    const float Side = 236;

    static readonly ConditionalWeakTable<Picture, Picture> drawn = [];

    public static Picture? Of(Kelmo.Answer answer) => answer.Picture is Picture picture ? drawn.GetValue(picture, it => Ui.Centred(it, Side)) : null;
}
