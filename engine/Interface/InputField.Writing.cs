using System.Globalization;

namespace Engine;

// What keys and letters do to the text. An emoji or a letter with its accent may be several chars, and is never taken apart.
public partial class InputField
{
    int First => Math.Min(at, from);

    int Last => Math.Max(at, from);

    public void OnText(string typed)
    {
        string allowed = string.Concat(typed.Where(letter => !char.IsControl(letter) && Accepts(letter)));
        int room = MostLetters - LettersIn(text[..First]) - LettersIn(text[Last..]);
        if (room <= 0 || allowed == "") return;
        Replace(First, Last, LettersIn(allowed) > room ? new StringInfo(allowed).SubstringByTextElements(0, room) : allowed);
    }

    static int LettersIn(string text) => new StringInfo(text).LengthInTextElements;

    /// <summary>Where the letter ends that begins at a place in the text.</summary>
    int After(int place) => place + StringInfo.GetNextTextElementLength(text, place);

    /// <summary>Where the letter begins that ends there.</summary>
    int Before(int place)
    {
        int before = 0;
        while (before < text.Length && After(before) < place) before = After(before);
        return before;
    }

    public void OnKey(Key key)
    {
        if (Input.Held(Key.Control)) Command(key);
        else
        {
            switch (key)
            {
                case Key.Left: Go(Before(at)); break;
                case Key.Right: Go(After(at)); break;
                case Key.Home: Go(0); break;
                case Key.End: Go(text.Length); break;
                case Key.Backspace: Replace(at == from ? Before(at) : First, Last, ""); break;
                case Key.Delete: Replace(First, at == from ? After(at) : Last, ""); break;
                case Key.Tab: Leave(Input.Held(Key.Shift) ? -1 : 1); break;
                case Key.Enter when OnSend is not null: OnSend(); break;
                case Key.Enter: Next(1); break;
                case Key.Escape: Leave(); break;
            }
        }
    }

    void Command(Key key)
    {
        IClipboard clipboard = World.Current.Input.Clipboard;
        switch (key)
        {
            case Key.A: (from, at) = (0, text.Length); Refresh(); break;
            case Key.V: OnText(clipboard.Text); break;
            case Key.C or Key.X when at != from && !isMasked:
                clipboard.Text = text[First..Last];
                if (key == Key.X) Replace(First, Last, "");
                break;
        }
    }

    /// <summary>Moves the caret; with Shift, what lies between is selected.</summary>
    void Go(int letter)
    {
        at = letter;
        if (!Input.Held(Key.Shift)) from = at;
        Refresh();
    }

    void Replace(int first, int last, string by)
    {
        string next = text[..first] + by + text[last..];
        if (next == text && by == "") return;
        text = next;
        hasWritten = true;
        at = from = first + by.Length;
        Refresh();
        OnChange?.Invoke(text);
    }

    /// <summary>As long as nothing is written, the key goes on to the screen: a form that was opened by mistake closes at once.</summary>
    void Leave()
    {
        World.Current.Input.Writer = null;
        if (!Scenes.FindAll<InputField>().Any(field => field.hasWritten)) World.Current.Input.PassOn(Key.Escape);
    }

    /// <summary>To buttons too, where the screen can be used by keys alone.</summary>
    void Leave(int way)
    {
        if (Scenes.FindAll<KeyFocus>().FirstOrDefault(keys => keys.Object.Scene == Object.Scene) is KeyFocus keys) keys.Go(Object, way);
        else Next(way);
    }

    /// <summary>Leads to another field on the screen, in their order in the tree, and round again.</summary>
    void Next(int way)
    {
        List<InputField> fields = [.. Scenes.FindAll<InputField>().Where(field => field.IsRunning)];
        fields[(fields.IndexOf(this) + way + fields.Count) % fields.Count].Select();
    }
}
