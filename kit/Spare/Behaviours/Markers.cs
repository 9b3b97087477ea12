// These hold data or mark an object, and do nothing. They stay within the kit: a line that is drawn is Engine.Line.

/// <summary>Two points.</summary>
sealed class Line : Component
{
    public Vector2 p0 { get; set; }

    public Vector2 p1 { get; set; }
}

sealed class QuizElement : Component;

sealed class QuizLibrary : Component;
